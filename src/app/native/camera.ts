// Not lazy-loaded, since Safari opens the file chooser only in the tap itself.
import { Camera, CameraResultType, CameraSource } from '@capacitor/camera';
import { isOnPhone } from './on-phone';

/** Low, since photos travel inline in a request body. */
const QUALITY = 30;
/** In pixels: enough for the small print of a passport that fills two thirds of the picture. */
const LONGER_SIDE = 1600;

/** A browser hands over the picture in any format, and neither it nor a phone makes it smaller. */
const toJpeg = async (base64: string): Promise<string | undefined> => {
  const picture = await createImageBitmap(new Blob([Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0))]));
  const scale = Math.min(1, LONGER_SIDE / Math.max(picture.width, picture.height));
  const canvas = Object.assign(document.createElement('canvas'), { width: picture.width * scale, height: picture.height * scale });
  const context = canvas.getContext('2d');
  if (context) context.imageSmoothingQuality = 'high';
  context?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', QUALITY / 100).split(',')[1];
};

/**
 * Takes a photo and resolves to its JPEG in Base64, or to undefined if the guest cancels.
 * A browser opens its file chooser, which offers the camera on a phone.
 */
export const takePhoto = async (): Promise<string | undefined> => {
  // Where a cancelled chooser sends no event, the plugin would hand the next photo to the field that had asked before.
  document.querySelector('#_capacitor-camera-input')?.remove();
  try {
    // Not the plugin's newer `takePhoto`, which leaves the picture behind in a file.
    const { base64String } = await Camera.getPhoto({
      quality: QUALITY,
      resultType: CameraResultType.Base64,
      // With `Camera`, a phone's browser would offer nothing else.
      source: isOnPhone() ? CameraSource.Camera : CameraSource.Photos,
      saveToGallery: false,
      webUseInput: true,
    });
    return base64String && (await toJpeg(base64String));
  } catch (error) {
    if (error instanceof Error && /cancel/i.test(error.message)) return undefined;
    throw error;
  }
};

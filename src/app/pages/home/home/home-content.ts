import type { HomepageRecord } from '../../../configurations/model';
import type { HomeButton, HomeFlowButton } from '../../../models/home-button';
import type { PageTreeDocument, PageTreeLink, PageTreeNode } from '../../../models/page-tree';
import { captionOf, linkTarget, rootOf, subtitleOf } from '../../../models/page-tree';

/** What the page tree puts on the home screen. */
export interface HomeContent {
  readonly buttons: readonly HomeButton[];
  /** File names of the slider's photos. */
  readonly sliderPhotos: readonly string[];
  /** Quick actions and the file names of their pictures, by position; empty if either list is missing. */
  readonly flowButtons: readonly HomeFlowButton[];
  readonly flowButtonsImages: readonly string[];
}

const mapFlags = (map?: PageTreeNode): Pick<HomeButton, 'ResortMap' | 'isList' | 'poiMap'> => {
  if (map?.class !== 'SuperMap') return {};
  const { ResortMap, isList, PoiMap } = map;
  return { ...(ResortMap && { ResortMap }), ...(isList && { isList }), ...(PoiMap && { poiMap: PoiMap }) };
};

const tile = (document: PageTreeDocument, link: PageTreeLink, image: string | null): HomeButton => {
  const { id, title, destination } = link;
  const target = linkTarget(document, link);
  return {
    id,
    title,
    destination,
    image,
    caption: target && captionOf(target),
    subtitle: subtitleOf(document, id || title),
    ...(destination === 'SuperMap' && mapFlags(target)),
  };
};

/** `pictureOf` builds the URL of a tile's picture from its file name. */
export const homeContent = (
  document: PageTreeDocument | null,
  { customFlowButton = [], customFlowButtonImages = [], flowButtons: changes }: HomepageRecord,
  pictureOf: (file: string) => string,
): HomeContent => {
  const root = document && rootOf(document);
  if (!root) return { buttons: [], sliderPhotos: [], flowButtons: [], flowButtonsImages: [] };

  const { buttons, image, imagebg, homeFlowButtons, homeFlowImages } = root;
  const actions = [...homeFlowButtons, ...customFlowButton].map((button, i) => ({ ...button, ...changes?.[i] }));
  const pictures = [...homeFlowImages, ...customFlowButtonImages];
  return {
    buttons: buttons.map((link, i) => tile(document, link, image[i] ? pictureOf(image[i]) : null)),
    sliderPhotos: imagebg,
    flowButtons: pictures.length ? actions : [],
    flowButtonsImages: pictures,
  };
};

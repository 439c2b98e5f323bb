import { environment } from '../../../../environments/environment';
import { categoryPicture, distanceTo, placePicture } from '../../../components/zelmar/places';
import type { FacilityRecord } from '../../../models/facility-record';
import type { NodeButton } from '../../../models/node-button';
import type { FacilityGroup, NodeLink } from '../../../models/node-link';
import type { NumberOrText } from '../../../models/number-or-text';
import type { PageTreeDocument, PageTreePoi, ScrollViewNode, SuperMapNode } from '../../../models/page-tree';
import { captionOf, findNode, pictureName } from '../../../models/page-tree';
import { pictureAddress } from '../../../services/utils/backend/addresses';

export type Rows = readonly NodeButton[];

const imgSrc = environment.hotelEnvironment.config.listPage?.imgSrc;

const linkPicture = (name?: string): string | undefined => {
  const file = pictureName(name);
  if (!file) return undefined;
  return imgSrc ? imgSrc + file : pictureAddress('scroll-view', file);
};

export const linkRows = (document: PageTreeDocument, { buttons, image }: ScrollViewNode): Rows =>
  buttons.map(({ id, title, destination, titleHTML5, ResortMap }, i) => {
    const target = findNode(document, id ?? title);
    const caption = titleHTML5 || (target && captionOf(target));
    return { id, title, destination, ResortMap, caption, displayImage: linkPicture(image[i]) };
  });

/** `title` is the node through which the guest came. */
export const facilityRows = (facilities: readonly FacilityRecord[] = [], title?: NumberOrText): Rows =>
  facilities.map((facility) => ({
    title,
    caption: facility.name,
    destination: 'FacilityFinalView',
    displayImage: facility.coverImage || facility.image,
    ...facility,
  }));

export const groupRows = (groups: readonly FacilityGroup[], { node, group }: NodeLink): Rows =>
  groups.map((entry) => ({
    title: node,
    nodeGroup: group,
    caption: entry.name,
    destination: 'facilityGroup',
    displayImage: entry.image,
    ...entry,
  }));

export const categoryRows = ({ categories }: SuperMapNode): Rows =>
  categories.map((category, index) => ({
    title: category.Title,
    caption: category.Title,
    displayImage: categoryPicture(category),
    index,
    pois: category.pois,
  }));

export const placeRows = (document: PageTreeDocument, places: readonly PageTreePoi[] = []): Rows =>
  places.map((place) => ({
    caption: place.title,
    displayImage: placePicture(place),
    kms: distanceTo(document, place)?.toFixed(1),
    destination: 'PoiFinalView',
    ...place,
  }));

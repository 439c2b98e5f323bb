import type { StyleMap } from '../../../configurations/model';
import { pictureAddress } from '../../../services/utils/backend/addresses';

const coverBackground = (file: string): string => `url("${pictureAddress('background', file)}") center / cover`;

/** Background and tile widths of the social media screens, by property key. */
export const SOCIAL: Readonly<Record<string, StyleMap>> = {
  wystra: { '--background': coverBackground('socialbg.jpg'), '--row-width': '70%', '--row-margin': '10% auto' },
  quellis: { '--background': coverBackground('socialbg.jpg'), '--row-width': '80%', '--row-margin': '10% auto 0' },
  halvesk: { '--background': '#fff', '--row-width': '60%' },
  mirandelCollection: { '--background': coverBackground('social_bg.png'), '--row-width': '60%' },
  querrow: { '--background': coverBackground('bg.png'), '--row-width': '60%' },
};

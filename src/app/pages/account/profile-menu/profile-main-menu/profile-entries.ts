import type { ProfileMenuItem, ProfileRecord } from '../../../../configurations/model';
import type { NumberOrText } from '../../../../models/number-or-text';
import type { PageTreeDocument } from '../../../../models/page-tree';
import { captionOf, linkTarget } from '../../../../models/page-tree';

/** A configured entry, or one that opens a node of the page tree. */
export interface ProfileEntry extends ProfileMenuItem {
  readonly id?: NumberOrText;
}

/** The configured entries, with the page tree's inserted before the end items. */
export const profileEntries = (document: PageTreeDocument | null, profile?: ProfileRecord): readonly ProfileEntry[] => {
  if (!document || !profile?.profileMenu) return [];
  const links = Object.values(document.screens_data).flatMap((node) => (node.class === 'Root' ? node.mainBtns : []));
  const nodes = links.map((link) => {
    const node = linkTarget(document, link);
    return { id: link.id ?? link.title, label: (node && captionOf(node)) ?? '' };
  });
  return [...profile.profileMenu, ...nodes, ...(profile.profileMenuEndItems ?? [])];
};

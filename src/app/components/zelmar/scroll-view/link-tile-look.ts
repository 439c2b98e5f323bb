import type { ScrollViewHolderRecord, StyleMap } from '../../../configurations/model';
import type { NodeButton } from '../../../models/node-button';
import type { TileLook } from '../../content/tile/tile.component';

interface LinkTileLook extends TileLook {
  readonly hideImage: boolean;
}

/** A property can override a caption's colour, keyed by the last two characters of the picture's name. */
const captionColour = ({ specificCaptionColor }: ScrollViewHolderRecord, { image }: NodeButton): string | undefined =>
  typeof image === 'string' ? specificCaptionColor?.[image.slice(-6, -4)] : undefined;

/** Black behind a light caption, and white behind a dark one. */
const shadeBehind = (color: string): StyleMap => ({
  '--tile-color': color,
  '--tile-shade': /^#[89a-f]/i.test(color) ? 'rgb(0 0 0 / 70%)' : 'rgb(255 255 255 / 70%)',
});

/** The look of an item in a node's list; nodes in `secondStyleIds` use the second style instead of the first. */
export const linkTileLook = (record: ScrollViewHolderRecord, item: NodeButton, screenNode: string): LinkTileLook => {
  const second = !!record.secondStyleIds?.includes(screenNode);
  const color = captionColour(record, item);
  const extras = [
    { src: record.customImageSrc, style: record.customImageStyle },
    { src: second ? record.secondStyleImgSrc : undefined, style: record.secondStyleImgStyle },
  ];
  const tile = second ? record.secondScrollViewStyle : record.scrollViewStyle;
  return {
    hideImage: !!(second ? record.secondStyleHideImage : record.scrollViewHideImage),
    tile: color ? { ...tile, ...shadeBehind(color) } : tile,
    frame: record.scrollViewImageContainerStyle,
    image: record.scrollViewImageStyle,
    texts: second ? record.secondScrollViewTitleContainerStyle : record.scrollViewTitleContainerStyle,
    caption: { ...(second ? record.secondScrollViewCaptionStyle : record.scrollViewCaptionStyle), ...(color && { color }) },
    subtitle: second ? record.secondScrollViewSubtitleStyle : record.scrollViewSubtitleStyle,
    extras: extras.flatMap(({ src, style }) => (src ? [{ src, style }] : [])),
  };
};

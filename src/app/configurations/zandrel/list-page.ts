import { picturesOf } from '../../../environments/pictures';
import type { ListPageRecord } from '../model';

const picture = (file: string) => picturesOf('zandrel')('scroll-view', file);

export const listPage: ListPageRecord = { imgSrc: picture(''), showCustomHeader: true };

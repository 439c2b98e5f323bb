import { picturesOf } from '../../../environments/pictures';
import type { ListPageRecord } from '../model';

const picture = (file: string) => picturesOf('zandrel')('scroll-view', file);

export const listPage: ListPageRecord = { cssClassName: 'zandrel', imgSrc: picture(''), showCustomHeader: true };

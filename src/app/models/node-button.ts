import type { FacilityRecord } from './facility-record';
import type { NumberOrText } from './number-or-text';
import type { Html, IsList, NodeClass, PageTreePoi } from './page-tree';

/** What a list tile opens: a node class, or else a facility, a facility group or a place. */
type Destination = NodeClass | 'Map' | 'FacilityFinalView' | 'facilityGroup' | 'PoiFinalView';

/** A tile of the list screens, with the fields of the record behind it. */
export interface NodeButton extends Omit<FacilityRecord, 'image'> {
  /** Id of the node that the tile opens, or the code of a service. */
  readonly title?: NumberOrText;
  readonly destination?: Destination;
  readonly caption?: string;
  /** Places hold a list of one picture. */
  readonly image?: string | readonly string[];
  readonly ResortMap?: boolean;
  readonly isList?: IsList;

  /** Distance from the property. */
  readonly kms?: NumberOrText;
  readonly text?: Html;
  readonly type?: string;
  /** Position of a category of places in its map. */
  readonly index?: number;
  readonly pois?: readonly PageTreePoi[];

  /** A tap opens the facility's first booking link at once. */
  readonly instantExecuteBtn?: boolean;
  readonly facilities?: readonly FacilityRecord[];
  /** Key of the group of categories to which the tile belongs. */
  readonly nodeGroup?: string;
  readonly category_button_color?: string;

  /** Set for a category of extras. */
  readonly label?: string;
  readonly path?: string;
  readonly ordering?: NumberOrText;
}

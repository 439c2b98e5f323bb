/** "1" is on, the empty text is off. */
export type Flag = '1' | '';

/** A number as the property wrote it down: decimal text, or empty. */
export type DecimalText = string;

/** Pieces of text in HTML. */
export type Html = readonly string[];

/** Who the property is and what it offers. */
export interface PageTreeGlobals {
  readonly hotelId: number;
  readonly hotelName: string;
  readonly lat: DecimalText;
  readonly lon: DecimalText;
  /** The phone number to call. */
  readonly iPhoneappId: string;
  /** The e-mail address to write to. */
  readonly androidId: string;
  readonly whatsApp?: string;
  /** Web page that takes bookings in place of the app, if `bookingLinkEnabled` is on. */
  readonly booking: string;
  readonly bookingLinkEnabled: Flag;
  readonly bookingpropertycode: string;
  /** Address of the forecast at the weather service. */
  readonly Weather: string;
  /** The resort map; its id is no key of the nodes. */
  readonly supermap: SuperMapNode | '';
  readonly loyalty: Flag;
  readonly calendarVisible: Flag | false;
}

/** A link from one node to another. */
export interface PageTreeLink {
  /** Id of the target; for a service its code. */
  readonly title: string;
  readonly destination: NodeClass;
  /** Id of the service. */
  readonly id?: number;
  /** Place among side-menu and tab-bar entries. */
  readonly rootOrdering?: number | '';
  /** Caption that wins over the target's own. */
  readonly titleHTML5?: string;
  readonly ResortMap?: boolean;
  readonly isList?: IsList;
  readonly PoiMap?: boolean;
}

/** Nodes hold "0" and "1", links true and false. */
export type IsList = boolean | '0' | '1';

export interface PageTreePoi {
  readonly title: string;
  readonly latitude: DecimalText;
  readonly longitude: DecimalText;
  readonly text: Html;
  readonly image: readonly string[];
  /** File name of the marker. */
  readonly point?: string;
  readonly facilityId?: number | '';
  readonly facilityCover?: string;
  readonly facilityTags?: readonly { readonly name?: string }[];
  readonly facilityTimetable?: readonly OpeningTimes[] | '';
}

export interface OpeningTimes {
  /** 0 is Sunday. */
  readonly theday: number;
  /** "yyyy-MM-dd HH:mm". */
  readonly startTimeDateTime: string;
  readonly endTimeDateTime: string;
}

export interface PoiCategory {
  readonly Title: string;
  readonly pois: readonly PageTreePoi[];
  /** File name without its ending. */
  readonly image: string;
  readonly listImage: string;
}

/** The home screen. Pictures belong to the links at the same position. */
export interface RootNode {
  readonly class: 'Root' | 'ROOT';
  /** Home tiles. */
  readonly buttons: readonly PageTreeLink[];
  readonly image: readonly string[];
  /** Photos of the home slider. */
  readonly imagebg: readonly string[];
  readonly homeFlowButtons?: readonly PageTreeLink[];
  readonly homeFlowImages?: readonly string[];
  /** Side-menu entries, with their icons in `slideBtnsImages`. */
  readonly mainBtns: readonly PageTreeLink[];
  readonly slideBtnsImages: readonly string[];
  /** Tab-bar entries, with their icons in `mainScrollImages`. */
  readonly slideBtns: readonly PageTreeLink[];
  readonly mainScrollImages: readonly string[];
  readonly slideBackgroundImage?: readonly string[];
}

/** A group of links to other nodes. */
export interface ScrollViewNode {
  readonly class: 'ScrollView';
  readonly Title: string;
  readonly Subtitle: string;
  readonly buttons: readonly PageTreeLink[];
  readonly image: readonly string[];
  readonly poiLinks: readonly PageTreePoi[];
  readonly hasTemplate: boolean;
  /** The group's own picture. */
  readonly imageHTML5: string;
}

/** A content page, or the back end's product that a node link names. */
export interface FinalViewNode {
  readonly class: 'FinalView' | 'final-view';
  readonly Title: readonly string[];
  readonly Subtitle: string;
  readonly text: Html;
  readonly images: readonly string[];
  readonly titleHTML5: string;
  readonly hasTemplate: boolean;
}

/** A function of the app. */
export interface ServiceNode {
  readonly class: 'Service';
  /** The service code. */
  readonly title: string;
  readonly titleHTML5: string;
  readonly subtitle: string;
  readonly serviceKey?: string;
  readonly imageHTML5: string;
  readonly contactPhone?: string;
  readonly email?: string;
}

/** A web page or document outside the app. */
export interface AdvertNode {
  readonly class: 'Advert';
  readonly Title: string;
  readonly link: string;
}

/** A map of places by category. */
export interface SuperMapNode {
  readonly class: 'SuperMap';
  readonly id: number;
  readonly title: string;
  readonly ResortMap: boolean;
  /** Older spelling; wins where it is set. */
  readonly resortMap?: boolean;
  readonly isList: IsList;
  readonly PoiMap?: boolean;
  readonly categories: readonly PoiCategory[];
}

/** A photo gallery. */
export interface ImgViewNode {
  readonly class: 'ImgView';
  readonly Title: string;
  readonly images: readonly string[];
}

export type PageTreeNode = RootNode | ScrollViewNode | FinalViewNode | ServiceNode | AdvertNode | SuperMapNode | ImgViewNode;
export type NodeClass = PageTreeNode['class'];

/** The content of one property in one language. */
export interface PageTreeDocument {
  readonly globals: PageTreeGlobals;
  /** Nodes by id. */
  readonly screens_data: Readonly<Record<string, PageTreeNode>>;
}

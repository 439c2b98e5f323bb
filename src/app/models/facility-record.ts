import type { BannerLink, BookableFacility, ButtonLink } from './banner-link';
import type { MenuCatalogue, MenuSettings } from './menu-object';
import type { NumberOrText } from './number-or-text';

export interface EntityTag {
  readonly name?: string;
  /** "Cuisine Type", "Facilities", "Location" and others. */
  readonly categoryName?: string;
  readonly imagePath?: string | null;
  readonly showImage?: boolean;
}

/** A restaurant, spa, excursion or other facility, as every facility endpoint returns it. */
export interface FacilityRecord extends BookableFacility {
  readonly name?: string;
  readonly subtitle?: string;
  readonly cuisineType?: string;
  readonly operationalTimes?: string;
  readonly duration?: string;

  /** HTML */
  readonly description?: string;
  readonly details?: string;
  readonly workingHours?: string;
  readonly workingHoursDescription?: string;

  readonly image?: string;
  readonly image2?: string;
  readonly image3?: string;
  readonly image4?: string;
  readonly image5?: string;
  readonly coverImage?: string;
  readonly displayImage?: string;

  readonly price?: NumberOrText;
  readonly perPerson?: boolean;
  /** If absent, the app's default limit applies. */
  readonly maxPeople?: NumberOrText;
  readonly hasAdultsReservation?: boolean;
  readonly hasKidsReservation?: boolean;
  readonly hasInfantsReservation?: boolean;
  /** URL of the terms that the guest accepts with the booking. */
  readonly policyTerms?: string;
  /** Hides the booking button. */
  readonly invisible?: boolean;
  readonly hasOnlineOrderService?: boolean;

  readonly isClickToCall?: boolean;
  readonly phone?: string;
  readonly email?: string;
  readonly latitude?: NumberOrText;
  readonly longitude?: NumberOrText;

  readonly entityTags?: readonly EntityTag[];
  readonly buttonlinks?: readonly ButtonLink[];
  readonly bookinglinks?: readonly BannerLink[];
  readonly restaurantMenus?: { readonly catalogsCategories?: readonly MenuCatalogue[]; readonly settings?: MenuSettings };

  /** Its ids in external booking systems. */
  readonly foreignRestaurantId?: NumberOrText;
  readonly bookatableId?: NumberOrText;
  readonly foreignId?: NumberOrText;

  readonly banner?: string;
  readonly Banner?: string;
  readonly bannerlinks?: readonly BannerLink[] | null;
  /** Milliseconds before the banner shows. */
  readonly delayTime?: NumberOrText;

  /** Set by the app: the page-tree node that opened the facility. */
  readonly linkNode?: string;
}

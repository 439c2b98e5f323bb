import type { AppLanguage, ByProperty, HomepageRecord } from '../../../configurations/model';

/** Resolves the home screen's configuration for one property. */
export const homeLook = (record: HomepageRecord, propertyId: string, language: AppLanguage) => {
  /** A per-property map replaces the plain value entirely; a property missing from it gets undefined. */
  const byProperty = <T>(map: ByProperty<T> | undefined, plain: T | undefined): T | undefined => (map ? map[propertyId] : plain);

  return {
    title: record.pageTitle ?? record.pageTitleGroupHotel?.[propertyId],
    imgLogoSrc: record.localizedLogo ? record.localizedLogo[propertyId]?.[language] : record.imgLogoSrc?.[propertyId],
    imgLogoSrcLayer: record.imgLogoSrcLayer?.[propertyId],
    topHeaderLogo: record.topHeaderLogo?.[propertyId],
    headerLogo: record.logoImage ?? record.logoImagePerHotel?.[propertyId],
    customBtn: record.customBtnSpecificHotelId?.[propertyId] ?? record.customBtn,
    imageText: record.homepageImageTextPerHotel?.[propertyId],
    size: byProperty(record.buttonSizeSpecificHotelId, record.buttonsSize),
    wrapperStyle: byProperty(record.wrapperStyleSpecificHotelId, record.wrapperStyle),
    layerContainerStyle: byProperty(record.layerContainerStyleSpecificHotelId, record.layerContainerStyle),
    homeControllerContainerStyle: byProperty(record.homeControllerContainerSpecificHotelIdStyle, record.homeControllerContainerStyle),
  };
};

export type HomeLook = ReturnType<typeof homeLook>;

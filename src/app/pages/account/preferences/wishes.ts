/** A checkbox: its back-end key and its label. */
type Wish = readonly [key: string, label: string];

interface WishTab {
  readonly value: 'room' | 'allergies' | 'food';
  readonly label: string;
  readonly sections: readonly { readonly heading: string; readonly wishes: readonly Wish[] }[];
}

/** The available preferences, by tab. */
export const wishTabs: readonly WishTab[] = [
  {
    value: 'room',
    label: 'Preferences.Room',
    sections: [
      {
        heading: 'Preferences.Room Type',
        wishes: [
          ['room_roomtype_externalview', 'Preferences.ExternalView'],
          ['room_roomtype_quietroom', 'Preferences.QuietRoom'],
          ['room_roomtype_balcony', 'Preferences.Balcony'],
          ['room_roomtype_topfloor', 'Preferences.TopFloor'],
          ['room_roomtype_lowerfloor', 'Preferences.LowerFloor'],
          ['room_roomtype_closeelevator', 'Preferences.CloseToElevator'],
          ['room_roomtype_connectingrooms', 'Preferences.ConnectingRooms'],
          ['room_roomtype_shower', 'Preferences.Shower'],
          ['room_roomtype_bath', 'Preferences.Bath'],
          ['room_roomtype_smoking', 'Preferences.Smoking'],
        ],
      },
      {
        heading: 'Preferences.Room Amenities',
        wishes: [
          ['room_amenities_extrapillow', 'Preferences.ExtraPillow'],
          ['room_amenities_antiallergypillow', 'Preferences.AntiAllergyPillow'],
          ['room_amenities_refrigerator', 'Preferences.Refrigerator'],
          ['room_amenities_extratowels', 'Preferences.ExtraTowels'],
        ],
      },
      {
        heading: 'Preferences.Room Other Requests',
        wishes: [
          ['room_otherrequests_earlycheckin', 'Preferences.Early Check In'],
          ['room_otherrequests_latecheckout', 'Preferences.LateCheckOut'],
          ['room_otherrequests_parking', 'Preferences.Parking'],
        ],
      },
    ],
  },
  {
    value: 'allergies',
    label: 'Preferences.Allergies',
    sections: [
      {
        heading: 'Preferences.Allergies',
        wishes: [
          ['allergies_shellfish', 'Preferences.Shellfish'],
          ['allergies_fish', 'Preferences.Fish'],
          ['allergies_lactose', 'Preferences.Lactose'],
          ['allergies_nuts', 'Preferences.Nuts'],
          ['allergies_wheat', 'Preferences.Wheat'],
          ['allergies_soya', 'Preferences.Soya'],
          ['allergies_eggs', 'Preferences.Eggs'],
          ['allergies_sulphites', 'Preferences.Sulphites'],
        ],
      },
    ],
  },
  {
    value: 'food',
    label: 'Preferences.FoodDrinks',
    sections: [
      {
        heading: 'Preferences.Food',
        wishes: [
          ['food_vegetarian', 'Preferences.Vegetarian'],
          ['food_vegan', 'Preferences.Vegan'],
          ['food_lowfat', 'Preferences.LowFat'],
          ['food_lowcarb', 'Preferences.LowCarb'],
          ['food_diabetic', 'Preferences.Diabetic'],
        ],
      },
      {
        heading: 'Preferences.Wine',
        wishes: [
          ['drinks_wine_red', 'Preferences.Red'],
          ['drinks_wine_white', 'Preferences.White'],
          ['drinks_wine_sparkling', 'Preferences.SparklingWine'],
        ],
      },
      {
        heading: 'Preferences.Beer',
        wishes: [
          ['drinks_beer_lager', 'Preferences.Lager'],
          ['drinks_beer_ale', 'Preferences.Ale'],
        ],
      },
      {
        heading: 'Preferences.Spirits',
        wishes: [
          ['drinks_spiris_scotch', 'Preferences.Scotch'],
          ['drinks_spiris_whiskey', 'Preferences.Whiskey'],
          ['drinks_spiris_tequila', 'Preferences.Tequila'],
          ['drinks_spiris_rum', 'Preferences.Rum'],
          ['drinks_spiris_vodka', 'Preferences.Vodka'],
        ],
      },
      {
        heading: 'Preferences.Other',
        wishes: [
          ['drinks_others_coffee', 'Preferences.Coffee'],
          ['drinks_others_tea', 'Preferences.Tea'],
          ['drinks_others_juice', 'Preferences.Juice'],
        ],
      },
      {
        heading: 'Preferences.Water',
        wishes: [
          ['drinks_water_sparkling', 'Preferences.Sparkling'],
          ['drinks_water_still', 'Preferences.Still'],
        ],
      },
    ],
  },
];

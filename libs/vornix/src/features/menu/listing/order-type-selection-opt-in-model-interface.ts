/** The group's own pages use these members. */
export interface OrderTypeSelectionOptInModelInterface {
  isModalShown: boolean;
  orderTypeOptInMap: Map<string, boolean>;
  setKeyValueOrderTypeOptInMap: (restaurantNumber: string | number, isAnswered: boolean) => void;
  setIsModalShown: (mayBeShown: boolean) => void;
  resetValues: () => void;
}

import { getEnvProps } from "vornix/foundation/environment";
import { withoutNulls } from "vornix/foundation/lists";
import { fillPath } from "../address";
import { APIHeaders } from "../types/common-types";
import type { ProductDetail } from "../types/menu-details-types";
import type { Favorites, Menu, MenuCategory, MenuCategoryRecord } from "../types/menu-types";
import {
  type BeerMenu,
  beerItems,
  beerMenuFailed,
  beerSections,
  beersOfSubSections,
  processSorvanMenu,
} from "./menu/beer-menu";
import { dishRecord } from "./menu/dish-record";
import { parseMenuCategory, process86edItem, slugOf } from "./menu/menu-records";
import { Service, type Token, unchanged, unreadable } from "./service";

type RestaurantNumber = string | number | null | undefined;

interface MenuRequest {
  restaurantNum?: RestaurantNumber;
  categoryId?: string;
  channel?: string;
  noSpinner?: boolean;
}

interface FavoriteResponse {
  successResponse?: { status?: unknown; giftListId?: string; giftListItemId?: string };
}

/** A restaurant's menu, its items, and the guest's favourites. */
export class MenuService extends Service {
  getMenu({ restaurantNum, categoryId, channel, noSpinner }: MenuRequest) {
    return this.call("GET CATEGORY_MENU_ITEMS", {
      noSpinner,
      query: { categoryId, restaurantNum: Number(restaurantNum) },
      headers: {
        [APIHeaders.X_Concept_Code]: this.client.config.getConceptCode() ?? "",
        customTimeout: "20000",
        ...(channel === "APP" && { [APIHeaders.X_Source_Channel]: channel }),
      },
      read: async (body: { categories?: MenuCategory[] }) => {
        const menu = await this.processMenuAPIResponse(body, categoryId, restaurantNum);
        if (!menu.subCategories.length) throw unreadable();
        return menu;
      },
    });
  }

  getMenuItemDetail(restaurantNum: RestaurantNumber, productId: string, channel: string) {
    return this.call("GET MENU_ITEM_DETAILS", {
      address: (path) => fillPath(path, { productId }),
      query: { restaurantNum },
      headers: { "x-source-channel": channel },
      read: ({ product }: { product: ProductDetail }) => {
        if (!product.id) throw unreadable();
        return dishRecord(product);
      },
    });
  }

  /** Loads the ids of the items that are sold out at the restaurant. */
  get86edItemIds(restaurantNum: RestaurantNumber) {
    return this.call("GET ITEM_86ED", { query: { restaurantNum }, read: process86edItem });
  }

  getDayPartInfo(restaurantId: string) {
    return this.call("GET MENU_DAY_PART_API", {
      query: { restaurantId },
      read: (body: { successResponse?: unknown }) => body.successResponse,
      failure: unchanged,
    });
  }

  getRecommentation(request: object, channel: string) {
    return this.call("POST RECOMMENDATION_LIST_API", {
      headers: { [APIHeaders.X_Source_Channel]: channel },
      body: request,
      read: (body: { recommendations?: { products?: { id: string }[] } }) => body.recommendations,
    });
  }

  /** Resolves with null if the items can't be loaded. */
  getFrequesntlyOrderedItem(token?: Token) {
    return this.call<{ productList?: string[] }>("GET FREQUENTLY_ORDERED_ITEM", { token }).catch(
      () => null,
    );
  }

  getFavorites() {
    return this.call("GET LIST_FAVORITES_API", {
      read: (body: { successResponse?: Partial<Favorites> }): Favorites => ({
        favorites: body.successResponse?.favorites ?? [],
      }),
      failure: unchanged,
    });
  }

  saveToFavorites(productId: string) {
    return this.call("POST SAVE_FAVORITES", {
      body: { productId, categoryId: "cat3920003", togoNewFlow: true, locale: "en_US" },
      read: (body: FavoriteResponse) => body.successResponse ?? null,
      failure: unchanged,
    });
  }

  removeFromFavorites(giftItemId: string, giftListId: string) {
    return this.call("POST REMOVE_FAVORITES", {
      body: { giftItemId, giftListId, locale: "en_US" },
      read: ({ successResponse }: { successResponse?: "success" | { status?: unknown } }) =>
        successResponse ? { successResponse } : null,
      failure: unchanged,
    });
  }

  // Conversion to the app's records, and the outside beer menu

  async processMenuAPIResponse(
    body: { categories?: MenuCategory[] },
    _categoryId?: string,
    restaurantNum?: RestaurantNumber,
  ): Promise<Menu> {
    const categories = withoutNulls(body.categories);
    return { subCategories: await this.parseMenuCategory(categories, "", "", restaurantNum) };
  }

  parseMenuCategory(
    categories: MenuCategory[],
    _parentName?: string,
    parentPath?: string,
    restaurantNum?: RestaurantNumber,
  ): Promise<MenuCategoryRecord[]> {
    return Promise.all(
      categories.map((category) =>
        this.hasOutsideMenu(category) && restaurantNum
          ? this.beerCategory(category, restaurantNum)
          : parseMenuCategory(category, parentPath),
      ),
    );
  }

  process86edItem = process86edItem;
  string_to_slug = slugOf;

  /** Whether an outside service has the category's menu. */
  private hasOutsideMenu({ slug }: MenuCategory) {
    return slug === "beer" && this.client.config.getConceptCode() === "MQ";
  }

  private async beerCategory(
    category: MenuCategory,
    restaurantNum: string | number,
  ): Promise<MenuCategoryRecord> {
    try {
      const query = await this.getBeerMenuWidget(restaurantNum);
      if (!query) return parseMenuCategory(category);
      const [menu] = await this.getSarvanMenu(query);
      return menu ?? beerMenuFailed;
    } catch {
      return beerMenuFailed;
    }
  }

  /** Loads the query that `getSarvanMenu` needs for a restaurant. */
  getBeerMenuWidget(restaurantNum: string | number) {
    return this.call("GET GET_BEER_MENU_WIDGET", {
      read: (body: { resourceBundleData?: Record<string, string> }) =>
        body.resourceBundleData?.[restaurantNum],
      failure: unchanged,
    });
  }

  async getSarvanMenu(query: string) {
    const host = getEnvProps().APP_BEER_MENU_HOST ?? "";
    const { data } = await this.client.send<{ data: { menus: BeerMenu[] } }>(
      "get",
      `${host}/API/Widget/GetMenus?${query}`,
    );
    return data.data.menus.map(processSorvanMenu);
  }

  processSorvanMenu = processSorvanMenu;
  processSorvanMenuSection = beerSections;
  processSorvanMenuItems = beerItems;
  getItemsfromSubSections = beersOfSubSections;
}

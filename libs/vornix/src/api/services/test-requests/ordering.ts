import { expect } from "vitest";
import { bearer, orderId, type Row, restaurantNum, retry, text, token } from "./rows";

const placeAndTime = { restaurantNum, orderId };
const pickup = new Date(2030, 4, 17, 18, 5);
const requestedTime = { requestedPickupDate: "05/17/2030", requestedPickupTime: "06:05 PM" };
const address = { addressLine1: "1 Main St", city: "Salem", state: "OR", zipcode: "97301" };
const item = {
  productId: "prod1",
  skuId: ["sku1"],
  selectedIds: ["a", "b"],
  quantity: 3,
  configQuantity: 3,
};
const sentItem = {
  productId: "prod1",
  skuId: "sku1",
  selectedIds: "a,b",
  quantity: 3,
  configQuantity: 1,
  itemInstructions: null,
  guestName: null,
};

export const orderingRequests: Row[] = [
  [
    "SEARCH_RESTAURANT",
    (api) => api.Restaurant.searchRestaurants(44.9, -123, 10, 25),
    "GET /api/restaurants?latitude=44.9&longitude=-123&resultsPerPage=10&radius=25",
  ],
  [
    "LIST_LOCATIONS",
    (api) => api.Restaurant.getRestaurantByNumbers("1001,1044"),
    "GET /api/restaurants/lookup?restaurantNums=1001%2C1044",
  ],
  [
    "RESTAURANT_DETAILS",
    (api) => api.Restaurant.getRestaurantDetailsByNumber(restaurantNum),
    "GET /api/restaurants/1001?locale=en_US&restaurantNumber=1001",
  ],
  [
    "GET_EXTERNAL_DELIVERY_RESTAURANTS",
    (api) => api.Restaurant.getDeliveryRestaurants({ latitude: 44.9, longitude: -123 }, {}, true),
    "GET /api/restaurants/external-delivery?latitude=44.9&longitude=-123",
    { headers: retry },
  ],
  [
    "GET_DELIVERY_RESTAURANTS",
    (api) => api.Restaurant.getDeliveryRestaurants({ zipcode: "97301" }, { resultsPerPage: 50 }),
    "GET /api/restaurants/delivery?zipcode=97301",
    { headers: retry },
  ],
  [
    "RESTAURANT_PDF_CONF",
    (api) => api.Restaurant.getRestaurantPDFMenuURL(restaurantNum),
    "GET /web-api/menu/pdf",
  ],
  [
    "GET_TARGETERS",
    (api) => api.Restaurant.getTargetersForCurrentRestaurant("/a b", restaurantNum, "PQ", "APP"),
    "GET /web-api/targeter/GetTargeter?targeterPath=%2Fa%20b&restNumber=1001&conceptCode=PQ&channel=APP",
  ],
  [
    "CATEGORY_MENU_ITEMS",
    (api) => api.Menu.getMenu({ restaurantNum: "1001", channel: "APP" }),
    "GET /api/menu?restaurantNum=1001",
    { headers: { "x-concept-code": "PQ", customtimeout: "20000" } },
  ],
  [
    "MENU_ITEM_DETAILS",
    (api) => api.Menu.getMenuItemDetail(restaurantNum, "a/b?c", "APP"),
    "GET /api/menu/a%2Fb%3Fc?restaurantNum=1001",
  ],
  [
    "ITEM_86ED",
    (api) => api.Menu.get86edItemIds(restaurantNum),
    "GET /api/86editems?query=en_US&restaurantNum=1001",
  ],
  [
    "MENU_DAY_PART_API",
    (api) => api.Menu.getDayPartInfo("atg1001"),
    "GET /web-api/restaurant/getProductsDayPartInfo?restaurantId=atg1001",
  ],
  [
    "RECOMMENDATION_LIST_API",
    (api) => api.Menu.getRecommentation({ restaurantNum }, "APP"),
    "POST /api/recommendations?locale=en_US",
    { body: { restaurantNum } },
  ],
  [
    "FREQUENTLY_ORDERED_ITEM",
    (api) => api.Menu.getFrequesntlyOrderedItem(token),
    "GET /api/order/profile/frequentlyOrdered",
    { headers: bearer },
  ],
  [
    "SAVE_FAVORITES",
    (api) => api.Menu.saveToFavorites("prod1"),
    "POST /web-api/favorite/add-favorite",
    {
      body: { productId: "prod1", categoryId: "cat3920003", togoNewFlow: true, locale: "en_US" },
    },
  ],
  [
    "LIST_FAVORITES_API",
    (api) => api.Menu.getFavorites(),
    "GET /web-api/profile/favorite/products",
  ],
  [
    "REMOVE_FAVORITES",
    (api) => api.Menu.removeFromFavorites("item1", "list1"),
    "POST /web-api/favorite/remove-favorite",
    { body: { giftItemId: "item1", giftListId: "list1", locale: "en_US" } },
  ],
  [
    "GET_BEER_MENU_WIDGET",
    (api) => api.Menu.getBeerMenuWidget(restaurantNum),
    "GET /web-api/getbeermenuwidget",
  ],
  [
    "PICKUP_TIMES",
    (api) => api.Times.getPickupTimes(token, restaurantNum, pickup),
    "GET /api/order/pickup/times?restaurantNum=1001&orderType=0&pickupDate=05%2F17%2F2030&isRealTime=false",
    { headers: bearer },
  ],
  [
    "LOCATION_TIME",
    (api) => api.Times.setOrderRestaurantAndPickupTime(pickup, restaurantNum, orderId, token),
    "PUT /api/order/pickup/locationTime",
    {
      headers: { ...bearer, ...retry },
      body: {
        ...placeAndTime,
        ...requestedTime,
        validateCartItems: false,
        asapSelected: false,
        orderType: 0,
      },
    },
  ],
  [
    "SETPICKUP_TIME",
    (api) => api.Times.setOrderPickupTime(null, orderId, token, true),
    "PUT /api/order/pickupTime",
    {
      headers: { ...bearer, ...retry },
      body: { asapSelected: true, validateCartItems: true, orderId },
    },
  ],
  [
    "CAPACITY_TIMES_SLOTS",
    (api) => api.Times.getCapacityTimeSlots("atg1001", pickup, 3, true),
    "GET /web-api/order/pickup/capacitytimeslots?orderType=3&nextAvailableSlot=true&restaurantId=atg1001&pickupDate=05%2F17%2F2030",
  ],
  [
    "CART",
    (api) => api.Cart.addItem(token, item),
    "POST /api/order/cart",
    { headers: bearer, body: sentItem },
  ],
  [
    "CART",
    (api) => api.Cart.updateItem(token, { productId: "prod1", quantity: 1, commerceId: "ci1" }),
    "PUT /api/order/cart",
    {
      headers: bearer,
      body: { ...sentItem, skuId: "", selectedIds: "", quantity: 1, commerceId: "ci1" },
    },
  ],
  [
    "CART_ORDER_DETAILS",
    (api) => api.Cart.getCartDetails({ orderId }, token),
    "GET /api/order/details?orderId=o1001",
    { headers: bearer },
  ],
  [
    "APPLY_COUPON",
    (api) => api.Cart.applyCouponCode(orderId, "SAVE5"),
    "PUT /api/order/applyCoupon",
    { body: { orderId, couponCode: "SAVE5" } },
  ],
  [
    "REMOVE_COUPON",
    (api) => api.Cart.removeCouponCode(orderId, "SAVE5"),
    "PUT /api/order/removeCoupon",
    { body: { orderId, couponCode: "SAVE5" } },
  ],
  [
    "APPLY_BAG_FEE",
    (api) => api.Cart.applyBagFee({ orderId }),
    "POST /api/order/bagFee",
    { body: { orderId } },
  ],
  [
    "REMOVE_BAG_FEE",
    (api) => api.Cart.removeBagFee(orderId, token),
    "DELETE /api/order/bagFee?orderId=o1001",
    { headers: bearer },
  ],
  [
    "UPDATE_LOCATION",
    (api) =>
      api.Restaurant.updateLocation({ ...placeAndTime, validateCartItems: true, orderType: 0 }),
    "PUT /api/order/location",
    { headers: retry, body: { ...placeAndTime, validateCartItems: true, orderType: 0 } },
  ],
  [
    "CHECK_LOTSIDE_AVAIL",
    (api) => api.Restaurant.checkLotsideAvailable(orderId, token),
    "GET /api/order/lotsidePickup/available?orderId=o1001",
    { headers: { ...bearer, ...retry } },
  ],
  [
    "SET_DELIVERY_ADDRESS",
    (api) => api.Restaurant.setDeliveryAddress({ ...address, ...placeAndTime }),
    "PUT /api/order/deliveryAddress",
    { headers: retry, body: { ...address, ...placeAndTime } },
  ],
  [
    "SET_DELIVERY_TIME",
    (api) => api.Restaurant.setDeliveryTime("05/17/2030", "06:05 PM", 0, 12.5, "5", orderId, token),
    "PUT /api/order/deliveryTime",
    {
      headers: { ...bearer, ...retry },
      body: {
        deliveryDate: "05/17/2030",
        deliveryTime: "06:05 PM",
        deliveryRestDuration: 12.5,
        deliveryRestDistance: "5",
        orderId,
      },
    },
  ],
  [
    "SET_DELIVERY_PARTY_SIZE",
    (api) => api.Cart.setCateringDeliveryPartySize({ partySize: 12, orderId }),
    "PUT /api/order/partySize",
    { body: { partySize: 12, orderId, locale: "en_CA" } },
  ],
  [
    "EXTERNAL_DELIVERY_CREATE_QUOTE",
    (api) => api.Delivery.getQuote(null, { restaurantNum }),
    "POST /api/order/create-quote",
    { body: { restaurantNum } },
  ],
  [
    "EXTERNAL_DELIVERY_CREATE",
    (api) => api.Delivery.createExternalDelivery({ orderId }),
    "POST /api/order/external-delivery",
    { body: { orderId } },
  ],
  [
    "INITIATE_CHECKOUT",
    (api) =>
      api.Cart.initiateCheckout({
        orderId,
        jwtToken: token,
        requestedPickupDateTime: pickup,
        asapSelected: false,
      }),
    "PUT /api/order/initiateCheckout",
    {
      headers: bearer,
      body: { orderId, pickupDate: "05/17/2030", pickupTime: "06:05 PM", asapSelected: false },
    },
  ],
  [
    "CHECKOUT_INIT",
    (api) => api.Common.getCheckoutInitAttributes({ jwtToken: token }),
    "GET /api/order/checkout/init",
    { headers: bearer },
  ],
  [
    "UPDATE_DELIVERY_COOKIE",
    (api) => api.Cart.updateDeliveryCookie(orderId, token),
    "PUT /api/order/update-cookie?orderId=o1001",
    { headers: bearer },
  ],
  [
    "SUBMIT_ORDER",
    (api) => api.Cart.submitOrder({ orderId }, token),
    "POST /api/order/submit",
    { headers: bearer, body: { orderId } },
  ],
  [
    "CART",
    (api) => api.Cart.deleteItem(token, { orderId, commerceId: "ci1" }),
    "DELETE /api/order/cart?orderId=o1001&commerceId=ci1",
    { headers: bearer },
  ],
  [
    "CLEAR_CART",
    (api) => api.Cart.clearCart(token, { orderId, orderType: 0 }),
    "PUT /api/order/cart/clear",
    { headers: bearer, body: { orderId, orderType: 0 } },
  ],
  [
    "GC_SESSION_INIT",
    (api) => api.Common.getGiftCardSessionAttributes(),
    "GET /web-api/giftcardcheckout/sessioninit",
  ],
  [
    "GC_SUBMIT_ORDER",
    (api) =>
      api.Cart.giftCardSubmitOrder(orderId, {
        orderName: "Ann",
        payments: [{ amount: 50, creditCard: { alias: "4242" } }],
        bamsCorrelationId: "c1",
      }),
    "POST /web-api/giftcardorder/submit",
    {
      body: {
        gcSubmitOrderRequest: { orderName: "Ann" },
        paymentAlreadyProcessed: "false",
        locale: "en_CA",
        paymentCollection: expect.objectContaining({
          "atg-rest-values": [
            expect.objectContaining({
              amount: 50,
              creditCard: expect.objectContaining({ correlationId: "c1", customerLocalDate: text }),
            }),
          ],
        }),
      },
    },
  ],
  [
    "INIT_DINE_IN_ORDER",
    (api) => api.DineInOrder.initiateDineInOrder(null, restaurantNum, "v1", "WL", "TABLE", token),
    "GET /api/order/initiateDineInOrder?restaurantNum=1001&visitId=v1&source=WL&kind=TABLE",
    { headers: bearer },
  ],
];

import moment from "moment";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";

/** Sets the pickup time that the page's URL contains, if any. Call it in an observer. */
export function useUrlPickupTime(text?: string) {
  const menuList = useMenuList();
  const { restaurantId } = menuList;
  useEffect(() => {
    const time = moment(text, moment.ISO_8601);
    if (!text || !restaurantId || !time.isValid()) return;
    void ignoreFailure(menuList.fetchTimes(time)).then(() =>
      ignoreFailure(menuList.setOrderPickupTime(time)),
    );
  }, [menuList, restaurantId, text]);
}

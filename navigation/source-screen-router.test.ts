import {
  CommonActions,
  type ParamListBase,
  StackActions,
  type StackActionType,
  type StackNavigationState,
  StackRouter,
} from "@react-navigation/native";
import { expect, test } from "vitest";
import { sourceScreenRouter } from "./source-screen-router";

const routeNames = ["Home", "Form", "Confirmation", "Check"];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const original = StackRouter({});
const stateOf = (open: string[]) =>
  original.getRehydratedState({ routes: open.map((name) => ({ key: name, name })) }, options);

type Action = StackActionType | CommonActions.Action;

/** Returns the open screens after an action by the form, which may be closed already. */
function after(action: Action, open: string[], source = "Form") {
  const router = { ...original, ...sourceScreenRouter(original) };
  router.getStateForAction(stateOf(["Home", "Form"]), CommonActions.goBack(), options);
  const next = router.getStateForAction(stateOf(open), { ...action, source }, options);
  return (next as StackNavigationState<ParamListBase> | null)?.routes.map(({ name }) => name);
}

test.each([
  ["replaces the form in front", ["Home", "Form"], ["Home", "Confirmation"]],
  ["replaces the form beneath", ["Home", "Form", "Check"], ["Home", "Confirmation", "Check"]],
  ["changes nothing if the form is closed", ["Home", "Check"], ["Home", "Check"]],
])("replace() of a form %s", (_, open, expected) => {
  expect(after(StackActions.replace("Confirmation"), open)).toEqual(expected);
});

test.each([
  ["covered form closes the form only", ["Home", "Form", "Check"]],
  ["closed form changes nothing", ["Home", "Check"]],
])("goBack() of a %s", (_, open) => {
  expect(after(CommonActions.goBack(), open)).toEqual(["Home", "Check"]);
});

test("goBack() of a screen within the one in front closes that, even if it isn't reported yet", () => {
  expect(after(CommonActions.goBack(), ["Home", "Check"], "Tip")).toEqual(["Home"]);
});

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
const router = { ...original, ...sourceScreenRouter(original) };

type Action = StackActionType | CommonActions.Action;

/** Returns the open screens after an action by the form, which may be closed already. */
function after(action: Action, open: string[]) {
  const routes = open.map((name) => ({ key: name, name }));
  const state = original.getRehydratedState({ routes }, options);
  const next = router.getStateForAction(state, { ...action, source: "Form" }, options);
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

// Combines the registered reducers into the root reducer, with one branch per feature.
import { combineReducers } from "@reduxjs/toolkit";
import { emptyRecord } from "../empty";
import type { RegisteredReducers } from "../registries/ReducerRegistry";
import type { AnyReducer } from "../state";

/** Used while no feature has registered a reducer. */
const defaultReducer: AnyReducer = (state = emptyRecord) => state;

export function combine({ modules, reducers }: RegisteredReducers): AnyReducer {
  const branches = new Map(reducers);
  for (const [moduleName, entries] of modules) branches.set(moduleName, combineReducers(Object.fromEntries(entries)));
  if (branches.size === 0) branches.set("default", defaultReducer);
  return combineReducers(Object.fromEntries(branches));
}

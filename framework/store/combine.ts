// The root reducer out of what the features registered: one branch per feature.
import { combineReducers } from "@reduxjs/toolkit";
import { emptyRecord } from "../empty";
import type { RegisteredReducers } from "../registries/ReducerRegistry";
import type { AnyReducer } from "../state";

/** Stands in while no feature has registered anything. */
const defaultReducer: AnyReducer = (state = emptyRecord) => state;

export function combine({ modules, reducers }: RegisteredReducers): AnyReducer {
  const branches = new Map(reducers);
  for (const [moduleName, entries] of modules) branches.set(moduleName, combineReducers(Object.fromEntries(entries)));
  if (branches.size === 0) branches.set("default", defaultReducer);
  return combineReducers(Object.fromEntries(branches));
}

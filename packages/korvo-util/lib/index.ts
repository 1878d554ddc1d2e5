export * from './capitalize';
// `decrypt` is loaded by its own path, when the chat connects: a launch needs no cipher.
export * from './envelope';
export * from './errors';
export type { Choice, Id } from './id';
export * from './pinyin';
export { isSame, isToldAlike } from './same';
export * from './session';
export * from './storage';
export { createActions } from './store/createActions';
export { createStore, createStoreApp } from './store/createStoreApp';
export { defineModel, updateState } from './store/defineModel';
export { absent, act, load, own } from './store/effects';
export { ownerOf } from './store/owner';
export type {
  Action,
  AnyModel,
  Callbacks,
  Effect,
  EffectAction,
  Flag,
  Model,
  Operation,
  Reducer,
  Store,
  Tools,
} from './store/types';
export { takeTurns, takeTurnsInSession } from './turns';
export * from './words';

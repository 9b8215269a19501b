import { useMemo, type DependencyList } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { bindActionCreators, type ActionCreatorsMapObject } from 'redux';

import { thisMinute } from 'app/utils/dates';

import type { AppDispatch, RootState } from './store';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- only `any` admits every creator
type Creator = (...args: any[]) => unknown;

/** A bound creator returns what `dispatch` returns: the action, or the result of the thunk. */
type Bound<Action extends Creator> = (
  ...args: Parameters<Action>
) => ReturnType<Action> extends (...args: never[]) => infer Result ? Result : ReturnType<Action>;

type BoundAll<Actions> = Actions extends Creator
  ? Bound<Actions>
  : { [Name in keyof Actions]: Actions[Name] extends Creator ? Bound<Actions[Name]> : never };

/** Binds one creator or a map of them; the result stays the same until a dependency changes. */
export function useActions<Actions extends Creator | Record<string, Creator>>(
  actions: Actions,
  dependencies: DependencyList = [],
): BoundAll<Actions> {
  const dispatch = useDispatch<AppDispatch>();
  return useMemo(
    () => bindActionCreators(actions as ActionCreatorsMapObject, dispatch) as BoundAll<Actions>,
    // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- the caller says when to bind anew
    [...dependencies, dispatch],
  );
}

type Selector<Result = unknown> = (state: RootState) => Result;

type Selected<Selectors> =
  Selectors extends Selector<infer Result>
    ? Result
    : {
        [Name in keyof Selectors]: Selectors[Name] extends Selector<infer Result> ? Result : never;
      };

/** Reads one selector or a map of them; renders again only when a selected value changes. */
export function useShallowEqualSelector<Selectors extends Selector | Record<string, Selector>>(
  selectors: Selectors,
): Selected<Selectors> {
  const select =
    typeof selectors === 'function'
      ? (selectors as Selector)
      : (state: RootState) => readAll(selectors as Record<string, Selector>, state);
  return useSelector(select, shallowEqual) as Selected<Selectors>;
}

/**
 * The present minute, for texts such as "5 minutes ago". There is no timer: such a text is brought up to date
 * whenever something happens in the app. In a list, call this in each row, so that the list isn't drawn anew.
 */
export const useNow = (): number => useShallowEqualSelector(thisMinute);

const readAll = (selectors: Record<string, Selector>, state: RootState) =>
  Object.fromEntries(Object.entries(selectors).map(([name, select]) => [name, select(state)]));

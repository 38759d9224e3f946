import { useWindowDimensions } from 'react-native';
import { useTheme } from './ThemeContext';
import type { breakpoint } from './tokens';

type Breakpoint = keyof typeof breakpoint;
type ByBreakpoint<Value> = { base: Value } & Partial<Record<Breakpoint, Value | null>>;

/** The value for the widest of the map's own breakpoints that the window reaches, else `base`. */
export function useBreakpointValue<const Value>(map: ByBreakpoint<Value>): Value {
  const { breakpoint } = useTheme();
  const { width } = useWindowDimensions();
  const reached = (Object.keys(breakpoint) as Breakpoint[]).findLast(
    (name) => name in map && width >= breakpoint[name],
  );
  return (reached && map[reached]) ?? map.base;
}

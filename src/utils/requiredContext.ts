import { createContext, useContext } from 'react';

/** Creates a context and its hook, which throws outside the named provider. */
export function requiredContext<Value>(provider: string, hookName = `use${provider.replace('Provider', '')}`) {
  const Context = createContext<Value | null>(null);
  function useRequired(): Value {
    const value = useContext(Context);
    if (!value) throw new Error(`${hookName} must be used within a ${provider}`);
    return value;
  }
  return [Context, useRequired] as const;
}

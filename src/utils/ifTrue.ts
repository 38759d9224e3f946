/**
 * Returns the value if the condition is truthy, otherwise undefined; the value is evaluated either
 * way.
 */
export const ifTrue = <Value>(condition: unknown, value: Value) => (condition ? value : undefined);

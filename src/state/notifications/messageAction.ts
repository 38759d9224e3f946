import type { ActionRecord } from '@/hooks/actionTarget';

/** A message names the kind of its action in `type`, the back end's records in `__typename`. */
export function messageAction(text: string | undefined): ActionRecord | null {
  try {
    const action = JSON.parse(text ?? '');
    if (typeof action !== 'object' || action === null) throw new Error('Not a record');
    return { ...action, __typename: action.type };
  } catch (error) {
    console.log('Message without a readable action:', text, error);
    return null;
  }
}

import type { ActionRecord } from '@/hooks/actionTarget';

/** Parses a message's action. It has its type in `type`, where the back end's own records have `__typename`. */
export function messageAction(text: string | undefined): ActionRecord | null {
  try {
    const action = JSON.parse(text ?? '');
    if (typeof action !== 'object' || action === null) throw new Error('Not an object');
    return { ...action, __typename: action.type };
  } catch (error) {
    console.log('Message without a readable action:', text, error);
    return null;
  }
}

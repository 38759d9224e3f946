import { object, string } from 'yup';
import { translate } from '@/translations';

/** Validates the name in every form that names a list. The result is trimmed. */
export const shoppingListNameSchema = object({
  name: string()
    .trim()
    .required(() => translate('screen.shopping_lists.validation.name_required'))
    .test(
      'min',
      () => translate('screen.shopping_lists.validation.min_characteres'),
      (name) => !name || name.length >= 3,
    ),
}).required();

export interface NamedList {
  id: string;
  name: string;
}

/** Whether another list already has the name that a new list, or the list `id`, is about to get. */
export function isNameTaken(name: string, lists: readonly NamedList[], id?: string) {
  if (!id) return lists.some((list) => list.name === name);
  const listWithName = lists.find((list) => list.name.trim() === name);
  return listWithName !== undefined && listWithName.id !== id;
}

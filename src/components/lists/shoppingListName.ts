import { object, string } from 'yup';
import { translate } from '@/translations';

/** What every form that names a list asks of the name. It hands the name on trimmed. */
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

/** Whether a new list, or the list `id`, can't have this name because another has it. */
export function isNameTaken(name: string, lists: readonly NamedList[], id?: string) {
  if (!id) return lists.some((list) => list.name === name);
  const namesake = lists.find((list) => list.name.trim() === name);
  return namesake !== undefined && namesake.id !== id;
}

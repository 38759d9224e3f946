/*
 * Shows the category selector inside a small component that holds the selection, as a screen
 * would.
 */
import { useState } from 'react';
import { CategorySelector, type CategorySelectorProps } from './CategorySelector';

function CategorySelectorStory(props: CategorySelectorProps) {
  // The pair holds the tab's id and the chip's id. Choosing "juices" at level 1 gives ["drinks",
  // "juices"]; choosing "bakery" at level 0 then gives ["bakery"], which drops the chip.
  const [[categoryId, subCategoryId], setIds] = useState<(string | null | undefined)[]>([props.categoryId]);
  return (
    <CategorySelector
      {...props}
      categoryId={categoryId}
      subCategoryId={subCategoryId}
      onChangeSelection={(id, level) => setIds(level ? [categoryId, id] : [id])}
    />
  );
}

const drinks = [
  { id: 'juices', name: 'Sucos' },
  { id: 'waters', name: 'Águas' },
];

export default {
  title: 'CategorySelector',
  component: CategorySelectorStory,
  args: {
    categories: [
      { id: 'drinks', name: 'Bebidas', children: drinks },
      { id: 'bakery', name: 'Padaria' },
    ],
    showMainAll: false,
  },
};

export const Departments = { args: { categoryId: 'drinks' } };
/**
 * No category is given, so the "all" tab starts out selected.
 */
export const WithAll = { args: { showMainAll: true, style: 'primary' } };

/*
 * Shows the search field empty, filled, loading and with an extra button, keeping its text in
 * state so that typing works.
 */
import { useState } from 'react';
import { IconButton } from '@/components/IconButton/IconButton';
import { SearchInput, type SearchInputProps } from './SearchInput';

function SearchInputStory(props: SearchInputProps) {
  // The argument is only the initial text. Changing it later doesn't reach the mounted story.
  const [text, setText] = useState(props.value);
  return <SearchInput {...props} value={text} onChangeText={setText} />;
}

export default {
  title: 'SearchInput',
  component: SearchInputStory,
  args: {
    value: '',
    placeholder: 'screen.search.search_placeholder',
    accessibilityLabel: 'Buscar',
    testID: 'search',
    loading: false,
    canClear: true,
  },
};

export const Empty = {};
export const WithText = { args: { value: 'Café torrado e moído' } };
export const Loading = { args: { value: 'Café', loading: true } };
/**
 * The value stays empty, as the field shows its children only then. Typing replaces them with the
 * clear button.
 */
export const WithControls = {
  args: { children: <IconButton iconName="barcode" accessibilityLabel="Ler o código de barras" /> },
};

import { useState, type PropsWithChildren } from 'react';
import { useApp } from '@/state/app/AppContext';
import { createTheme } from './theme';
import { ThemeContext } from './ThemeContext';

export function ThemeProvider({ children }: PropsWithChildren) {
  const assets = useApp().configuration?.consumerApp?.assets?.app;
  // While the flag changes, there's no configuration for a moment: the old colours stay until the new ones have
  // loaded.
  const [lastColors, setLastColors] = useState(assets?.colors);
  if (assets?.colors && assets.colors !== lastColors) setLastColors(assets.colors);

  const theme = createTheme(assets?.colors ?? lastColors, assets?.alternativeFont);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

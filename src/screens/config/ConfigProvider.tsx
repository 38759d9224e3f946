/*
 * Builds the two menus of the settings screen and holds the text of the terms that are open.
 * Pressing a terms option stores its text, which makes the screen show the sheet, and closing it
 * clears the text again. The context shares this one state with the screen's components.
 */
import { useState, type ReactNode } from 'react';
import { AppTermType, useAppTermsQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

export interface Option {
  id: string;
  /**
   * `Menu` leaves a disabled option out instead of greying it.
   */
  disabled?: boolean;
  onPress: () => void;
}

function useSettings() {
  const { isLoggedIn, consumerData, handleLogout } = useConsumer();
  const { navigate, push } = useNavigator();
  // Cached terms show at once, and the request then brings them up to date.
  const terms = useAppTermsQuery({ fetchPolicy: 'cache-and-network' }).data?.appTerms;
  const [termsToShow, setTermsToShow] = useState<string | null>(null);

  // Until the terms have loaded, or if there is no text of this type, the option is disabled and
  // can't open an empty sheet.
  const termsOption = (id: string, type: AppTermType): Option => {
    const text = terms?.find((term) => term.type === type)?.content;
    return { id, disabled: !text, onPress: () => setTermsToShow(text ?? null) };
  };
  const consumerMenuOptions: Option[] = [
    { id: 'my_data', onPress: () => navigate('my_profile') },
    { id: 'my_addresses', onPress: () => navigate('my_addresses') },
    { id: 'change_password', onPress: () => navigate('change_password') },
  ];
  const generalMenuOptions: Option[] = [
    { id: 'tutorial', onPress: () => push('how_app_works', { firstTime: false, lastStep: false }) },
    termsOption('ecommerce_terms', AppTermType.ECOMMERCE),
    termsOption('club_terms', AppTermType.LOYALTY),
  ];

  return {
    isLoggedIn,
    consumerData,
    consumerMenuOptions,
    generalMenuOptions,
    termsToShow,
    onCloseTerms: () => setTermsToShow(null),
    onLogOut: handleLogout,
  };
}

export const [ConfigContext, useConfig] = requiredContext<ReturnType<typeof useSettings>>('ConfigProvider');

export const ConfigProvider = ({ children }: { children: ReactNode }) => (
  <ConfigContext value={useSettings()}>{children}</ConfigContext>
);

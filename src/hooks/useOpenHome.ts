import { CommonActions, useNavigation } from '@react-navigation/native';
import { useNavigator } from './useNavigator';

/** Leaves the choice of a store for the home. On the first start, no way leads back from there to the choice. */
export function useOpenHome() {
  const navigation = useNavigation();
  const { navigate } = useNavigator();

  return (screen: 'tab_home' | 'tab_club_home') => {
    const { type, routes } = navigation.getState() ?? {};
    // The choice itself may be a tab.
    if (type === 'tab' || routes?.some(({ name }) => name === 'tab_menu')) return navigate('tab_menu', { screen });
    navigation.dispatch((state) =>
      CommonActions.reset({ ...state, index: 0, routes: [{ name: 'tab_menu', params: { screen } }] } as never),
    );
  };
}

import { CommonActions, useNavigation } from '@react-navigation/native';
import { useNavigator } from './useNavigator';

/** Leaves the store selection for the home. On the first start, Back doesn't lead to the selection again. */
export function useOpenHome() {
  const navigation = useNavigation();
  const { navigate } = useNavigator();

  return (screen: 'tab_home' | 'tab_club_home') => {
    const { type, routes } = navigation.getState() ?? {};
    // The store selection may itself be a tab.
    if (type === 'tab' || routes?.some(({ name }) => name === 'tab_menu')) return navigate('tab_menu', { screen });
    navigation.dispatch((state) =>
      CommonActions.reset({ ...state, index: 0, routes: [{ name: 'tab_menu', params: { screen } }] } as never),
    );
  };
}

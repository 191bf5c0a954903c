interface ScreenLayout {
  component: { name: string; passProps?: object; options?: object };
}

interface LegacyNavigator {
  push: (layout: ScreenLayout) => Promise<unknown>;
  pop: () => Promise<unknown>;
  showModal: (layout: ScreenLayout) => Promise<unknown>;
  dismissModal: (options: object) => Promise<unknown>;
}

interface SearchResult {
  type: string;
  query: string;
}

const screensByResultType: Record<string, string | undefined> = {
  product: 'PDPScreen',
  category: 'Category',
};

function push(navigator: LegacyNavigator, component: ScreenLayout['component']) {
  navigator.push({ component }).catch((error) => console.warn(`${component.name} PUSH error: `, error));
}

export function openSearchModal(navigator: LegacyNavigator): void {
  push(navigator, {
    name: 'Search',
    options: { animations: { push: { enabled: false } } },
    passProps: {
      onSelect: ({ type, query }: SearchResult, { title }: { title: string }) =>
        push(navigator, {
          name: screensByResultType[type] ?? 'ProductIndex',
          options: { topBar: { title: { text: title } } },
          passProps: {
            fromSearch: true,
            ...(type === 'index' ? { title, query: { keyword: query } } : { id: query }),
          },
        }),
      onCancel: (searchNavigator: LegacyNavigator) => {
        searchNavigator.pop().catch((error) => console.warn(error));
      },
    },
  });
}

export function closeModal(navigator: LegacyNavigator): void {
  navigator.dismissModal({ modal: { swipeToDismiss: true } }).catch((error) => console.error(error));
}

export function navigateToAccountTab(navigator: LegacyNavigator): void {
  navigator
    .showModal({ component: { name: 'SignIn', passProps: { isModal: true } } })
    .catch((error) => console.log('ERROR: ', error));
}

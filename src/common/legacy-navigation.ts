import type { BaseLegacyNavigator } from '@framework/app-shell/legacy/base-navigator';
import type { ComponentLayout } from '@platform/navigation';

interface SearchResult {
  type: string;
  query: string;
}

const screensByResultType: Record<string, string | undefined> = {
  product: 'PDPScreen',
  category: 'Category',
};

function push(navigator: BaseLegacyNavigator, component: ComponentLayout) {
  navigator.push({ component }).catch((error) => console.warn(`${component.name} PUSH error: `, error));
}

export function openSearchModal(navigator: BaseLegacyNavigator): void {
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
      onCancel: (searchNavigator: BaseLegacyNavigator) => {
        searchNavigator.pop().catch((error) => console.warn(error));
      },
    },
  });
}

export function closeModal(navigator: BaseLegacyNavigator): void {
  navigator.dismissModal({ modal: { swipeToDismiss: true } }).catch((error) => console.error(error));
}

export function navigateToAccountTab(navigator: BaseLegacyNavigator): void {
  navigator
    .showModal({ component: { name: 'SignIn', passProps: { isModal: true } } })
    .catch((error) => console.log('ERROR: ', error));
}

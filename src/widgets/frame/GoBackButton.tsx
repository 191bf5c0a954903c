import { useNavigator } from '@framework/app-shell/router';
import { useTopBarPress } from '@platform/navigation';
import { getHitSlop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { Icon } from '@src/widgets/Icon';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { makeComponent } from './make-component';

/** The way back, drawn as a top bar's button. */
export const GoBackButton = makeComponent(
  memo(function GoBackButton() {
    const navigator = useNavigator();
    const press = useTopBarPress();
    return (
      <Pressable
        role="button"
        aria-label={TLi18n.string(keys.accessibility.goBack)}
        hitSlop={getHitSlop()}
        style={styles.box}
        onPress={() => press(() => navigator.pop())}
      >
        <Icon icon="arrowLeft" size={24} />
      </Pressable>
    );
  }),
);

const styles = StyleSheet.create({
  // In line with the back arrow that a top bar draws by itself.
  box: { width: 24, height: 24, marginLeft: 8 },
});

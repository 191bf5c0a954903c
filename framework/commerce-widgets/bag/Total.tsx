/*
 * Draws a label and a value side by side, each in half of the width. Both go through renderCell,
 * which writes money out as text, wraps text in the style given for it, and hands a view of the
 * caller's through untouched.
 */
import type { CommerceCurrency } from '@framework/commerce/records';
import { useEdition } from '@framework/components/edition';
import type { I18nHelper } from '@framework/i18n';
import { memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { moneyText } from './money-text';

/** A text, an amount of money, or a view of the caller's. */
type Cell = string | CommerceCurrency | ReactElement | null;

export interface TotalRow {
  /** The label. */
  keyName: Cell;
  value: Cell;
  style?: StyleProp<ViewStyle>;
  leftColumnStyle?: StyleProp<ViewStyle>;
  rightColumnStyle?: StyleProp<ViewStyle>;
  keyStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/**
 * The null check has to come before the in operator, which throws on null. A React element is an
 * object too, but has no currencyCode, so it isn't taken for money.
 */
const isMoney = (cell: Cell): cell is CommerceCurrency =>
  typeof cell === 'object' && cell !== null && 'currencyCode' in cell;

/**
 * The style reaches texts and amounts of money only; an element must bring its own.
 */
function renderCell(cell: Cell, style: StyleProp<TextStyle>, i18n: I18nHelper): ReactElement | null {
  const text = isMoney(cell) ? moneyText(cell, i18n) : cell;
  return typeof text === 'string' ? <Text style={style}>{text}</Text> : text;
}

/** One line of a summary of money. */
export const Total = memo(function Total({
  keyName,
  value,
  style,
  leftColumnStyle,
  rightColumnStyle,
  keyStyle,
  valueStyle,
}: TotalRow) {
  const { i18n } = useEdition();
  return (
    <View style={[styles.line, style]}>
      <View style={[styles.column, leftColumnStyle]}>{renderCell(keyName, keyStyle, i18n)}</View>
      <View style={[styles.column, styles.right, rightColumnStyle]}>
        {renderCell(value, [styles.value, valueStyle], i18n)}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginVertical: 3 },
  column: { width: '50%' },
  right: { alignItems: 'flex-end' },
  value: { textAlign: 'right' },
});

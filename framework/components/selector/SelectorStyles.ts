import { StyleSheet } from 'react-native';

const LINE = '#CDCDCD';

/** Of `Selector` and `SelectorList`. */
export const SelectorStyles = StyleSheet.create({
  closeButton: { fontSize: 30, lineHeight: 30 },
  closeButtonContainer: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  disabledItem: { opacity: 0.5 },
  dropdownArrow: {
    width: 15,
    height: 15,
    marginTop: -8,
    marginRight: 10,
    borderColor: 'black',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderTopWidth: StyleSheet.hairlineWidth,
    transform: [{ rotate: '-135deg' }],
  },
  item: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: LINE },
  itemText: { padding: 10, paddingVertical: 15 },
  itemsContainer: { maxHeight: 300, backgroundColor: 'white' },
  modalContainer: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.36)' },
  modalContent: { justifyContent: 'center', marginHorizontal: 40 },
  modalHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#eeeeee',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE,
  },
  placeholderStyle: { color: '#ccc', fontSize: 13 },
  selectedItem: { borderLeftWidth: 2, borderLeftColor: 'black' },
  selectedItemText: { fontWeight: '600' },
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 35,
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'black',
  },
  selectorLabel: { flexShrink: 1, minWidth: 30 },
  title: { padding: 10, fontWeight: '600' },
});

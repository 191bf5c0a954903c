import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const input: TextStyle = { borderWidth: 1, borderColor: '#ccc', paddingHorizontal: 10 };
const button: ViewStyle = {
  height: 40,
  alignSelf: 'stretch',
  justifyContent: 'center',
  marginBottom: 10,
  backgroundColor: '#555',
};
const buttonText: TextStyle = { textAlign: 'center', fontSize: 14, color: 'white' };
const errorMessageText: TextStyle = { color: 'red' };

/** For forms that a screen lays out by hand: a title, and fields in rows. */
export const FormStyles = StyleSheet.create({
  container: {},
  title: { marginBottom: 30, textAlign: 'center', fontSize: 30 },
  innerContainer: { flexDirection: 'row' },
  textInput: { ...input, flex: 1, height: 40, justifyContent: 'center', fontSize: 14 },
  button,
  buttonText,
  errorMessageText,
});

/** The same for fields with a label each. */
export const FormFKStyles = StyleSheet.create({
  container: { marginHorizontal: 10 },
  inputContainer: { marginVertical: 5 },
  label: { marginBottom: 10 },
  textInput: { ...input, height: 30 },
  button: { ...button, marginTop: 10 },
  buttonText,
  errorMessageText,
});

import { logError } from '@src/common/log-error';
import { type FormikConfig, type FormikValues, useFormik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Schema } from 'yup';

interface FormOptions<Values>
  extends Pick<FormikConfig<Values>, 'initialValues' | 'initialTouched' | 'validateOnMount'> {
  schema: Schema;
  /** Leaves the form unjudged until it is submitted. Otherwise each change is judged. */
  validateOnSubmitOnly?: boolean;
  /**
   * Gets values that pass every rule, without the blanks that these pass over. It tells the shopper itself when it
   * fails; what it throws is logged.
   */
  onSubmit: (values: Values) => unknown;
}

/**
 * The state of a form, which is always judged as a whole: a rule may look at several fields, and several may be
 * written at once.
 */
export function useForm<Values extends FormikValues>({
  schema,
  validateOnSubmitOnly = false,
  onSubmit,
  ...start
}: FormOptions<Values>) {
  const form = useFormik<Values>({
    ...start,
    validationSchema: schema,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: async (values) => {
      try {
        await onSubmit(schema.cast(values));
      } catch (error) {
        logError(error);
      }
      return true;
    },
  });
  const { values, initialValues, validateForm } = form;

  // At first and after a reset nobody has filled in anything yet that could be wrong.
  const [firstValues] = useState(values);
  const isChanged = values !== firstValues && values !== initialValues;
  useEffect(() => {
    if (isChanged && !validateOnSubmitOnly) void validateForm(values);
  }, [values, isChanged, validateOnSubmitOnly, validateForm]);

  const setFieldTouched = (name: string, isTouched = true) =>
    // Errors that stand are right already, and one that the shop has found would be lost.
    form.setFieldTouched(name, isTouched, form.isValid && !validateOnSubmitOnly);

  const resetForm: typeof form.resetForm = (next) => {
    // A field that lost the focus later would be judged, and is empty by then.
    Keyboard.dismiss();
    form.resetForm(next);
  };

  const submission = useRef<Promise<boolean>>(undefined);
  /** Tells whether the form was valid. Until it has arrived, it isn't sent again. */
  const submitForm = () => {
    submission.current ??= form
      .submitForm()
      .then((isSent) => isSent === true)
      .finally(() => {
        submission.current = undefined;
      });
    return submission.current;
  };

  const connect = (name: string) => ({
    formFieldName: name,
    errorsMessage: form.getFieldMeta(name).error,
    touched: form.getFieldMeta(name).touched,
    setFormikField: form.setFieldValue,
  });

  return {
    values,
    errors: form.errors,
    isValid: form.isValid,
    isSubmitting: form.isSubmitting,
    setFieldValue: form.setFieldValue,
    setFieldError: form.setFieldError,
    setFieldTouched,
    resetForm,
    submitForm,
    /** Connects a `FormTextInput` with its value. */
    textInput: <Name extends keyof Values & string>(name: Name) => ({
      ...connect(name),
      value: values[name],
      setFormikFieldTouched: setFieldTouched,
      formikValidateOnBlur: true,
    }),
    /** Connects a `FormPicker` or a `FormDatePicker` with its value. */
    picker: <Name extends keyof Values & string>(name: Name) => ({
      ...connect(name),
      selectedValue: values[name],
    }),
  };
}

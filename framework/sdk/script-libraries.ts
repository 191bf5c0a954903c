import * as AnalyticsDispatcher from '@framework/analytics/analytics-dispatcher';
import * as appShell from '@framework/app-shell/exports';
import { LayoutBuilder, useAppliedTheme } from '@framework/builder/layout/LayoutBuilder';
import { responsiveEnhancer } from '@framework/builder/layout/responsive-enhancer';
import { evaluateBundle } from '@framework/builder/scripts/evaluate-bundle';
import { makeRegisterUnknownComponent } from '@framework/builder/scripts/register-components';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import { EngagementCompGhost, TLEngagement } from '@framework/builder-engagement';
import * as Cellary from '@framework/cellary';
import * as CellaryAsync from '@framework/cellary/async';
import * as CellaryEntity from '@framework/cellary/entities';
import { CategoryListGhost } from '@framework/commerce-widgets/category/CategoryListGhost';
import { extractContainerStyles, extractHostStyles } from '@framework/components/style-helpers';
import { TLi18n, translationKeys } from '@framework/i18n';
import { withMediaQuery } from '@framework/responsive';
import {
  HostAction,
  ProductAddToCart,
  RouterBack,
  RouterOpen,
  RouterPop,
  RouterReplace,
} from '@framework/zones/actions';
import * as FormActions from '@framework/zones/forms/actions';
import { Icons } from '@framework/zones/icons';
import * as listingActions from '@framework/zones/listing/actions';
import { parseSchema, Schema } from '@framework/zones/listing/query-schema';
import * as productActions from '@framework/zones/product/actions';
import { FastImage } from '@platform/fast-image';
import { Video } from '@platform/video';
import { WebView } from '@platform/web-view';
import { Decimal } from 'decimal.js';
import * as FpTsArray from 'fp-ts/Array';
import * as FpTsEither from 'fp-ts/Either';
import * as FpTsFunction from 'fp-ts/function';
import * as FpTsIdentity from 'fp-ts/Identity';
import * as FpTsNonEmptyArray from 'fp-ts/NonEmptyArray';
import * as FpTsOption from 'fp-ts/Option';
import * as FpTsReadonlyArray from 'fp-ts/ReadonlyArray';
import * as FpTsRecord from 'fp-ts/Record';
import * as IoTs from 'io-ts';
import { as } from 'ix/asynciterable/asynciterablex';
import cloneDeep from 'lodash/cloneDeep';
import debounce from 'lodash/debounce';
import defaults from 'lodash/defaults';
import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import uniqueId from 'lodash/uniqueId';
import * as ParserTsChar from 'parser-ts/char';
import * as ParserTsCodeFrame from 'parser-ts/code-frame';
import * as ParserTsParser from 'parser-ts/Parser';
import * as ParserTsString from 'parser-ts/string';
import * as React from 'react';
import {
  Dimensions,
  FlatList,
  Image,
  ImageBackground,
  Linking,
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appKit } from './app';

/** What the scripts of published screens find as `tessel`. They rely on the names, so none may go. */
export const scriptLibraries = {
  React,
  ReactNative: {
    Dimensions,
    FlatList,
    Image,
    ImageBackground,
    Linking,
    Platform,
    SafeAreaView,
    ScrollView,
    StyleSheet,
    Text,
    TextInput,
    TouchableOpacity,
    TouchableWithoutFeedback,
    View,
  },

  // The framework
  TLApp: { ...appShell, evaluateBundle },
  TLComponents: {
    ...appKit,
    CategoryListGhost,
    LayoutBuilder,
  },
  TLi18n,
  TLTranslations: translationKeys,
  TLUtils: { extractContainerStyles, extractHostStyles, parseSchema, Schema },
  TLEngagement,
  EngagementCompGhost,
  AnalyticsDispatcher,
  Cellary,
  CellaryAsync,
  CellaryEntity,
  AppActions: { HostAction, RouterBack, RouterOpen, RouterPop, RouterReplace },
  CommerceActions: { ProductAddToCart, ...productActions, ...listingActions },
  FormActions,

  // The screen that a component stands on
  useAppliedTheme,
  MediaQueryEnhancer: withMediaQuery,
  TLLayoutEnhancer: responsiveEnhancer,
  RegisterUnknownComponent: makeRegisterUnknownComponent(getAppBuilder()),

  Icons,

  // The device
  native: { FastImage, Video },
  WebView,

  // Tools
  _: { cloneDeep, debounce, defaults, mapValues, omit, uniqueId },
  Decimal,
  FpTsArray,
  FpTsEither,
  FpTsFunction,
  FpTsIdentity,
  FpTsNonEmptyArray,
  FpTsOption,
  FpTsReadonlyArray,
  FpTsRecord,
  IoTs,
  Ix: { as },
  ParserTsChar,
  ParserTsCodeFrame,
  ParserTsParser,
  ParserTsString,
};

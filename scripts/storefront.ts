import { readFile, writeFile } from 'node:fs/promises';
import { codegen } from '@graphql-codegen/core';
import * as operationTypes from '@graphql-codegen/typescript-operations';
import {
  buildSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLEnumType,
  type GraphQLSchema,
  isEnumType,
  Kind,
  lexicographicSortSchema,
  parse,
  print,
  printSchema,
  stripIgnoredCharacters,
  validate,
  visit,
} from 'graphql';
import { mutations, queries } from '../framework/adapters/shopify/storefront/operations.ts';

// Makes what the Shopify adapter sends out of the fragments and operations that are written by hand, for both versions of
// the published schema, which have to accept it. With `--check` it only tells whether the made files are still the same.

const folder = new URL('../framework/adapters/shopify/storefront/', import.meta.url);
const schemas = new URL('../sandbox/services/shopify/schemas/', import.meta.url);

/** What operations declare because fragments that they reach use it. */
const fragmentVariables: Record<string, string> = {
  imageMaxHeight: 'Int',
  imageMaxWidth: 'Int',
  includeInventory: 'Boolean!',
  includeStoreAvailability: 'Boolean!',
  includeProductTags: 'Boolean!',
  includeCustomerTags: 'Boolean!',
  includeSellingPlans: 'Boolean!',
  includeLineItems: 'Boolean!',
  includeProductOptions: 'Boolean!',
  includeProductMetadata: 'Boolean!',
  includeVariantMetadata: 'Boolean!',
  includeProductVariants: 'Boolean!',
  metafieldIdentifiers: '[HasMetafieldsIdentifier!] = []',
};

/** Where metafields are asked for by name, the products of listings and orders go without. */
const identifiersIn = (fragment: string, isOfProduct: boolean) =>
  fragment === 'BasicProduct' || (fragment === 'OrderItem' && isOfProduct) ? '[]' : '$metafieldIdentifiers';

/** The later version has metafields as a plain list, and pictures in their own size. */
const toLater = (fragment: FragmentDefinitionNode): FragmentDefinitionNode =>
  visit(fragment, {
    Argument: ({ value }) =>
      value.kind === Kind.VARIABLE && value.name.value.startsWith('imageMax') ? null : undefined,
    Field: (field, _key, _parent, _path, ancestors) => {
      if (field.name.value !== 'metafields') return undefined;
      const isOfProduct = ancestors.some(
        (one) => 'kind' in one && one.kind === Kind.FIELD && one.name.value === 'product',
      );
      const directives = field.directives?.map(print).join(' ') ?? '';
      const identifiers = identifiersIn(fragment.name.value, isOfProduct);
      const [made] = fragmentsOf(
        `fragment Made on Made { metafields(identifiers: ${identifiers}) ${directives} { ...Metafield } }`,
      ).flatMap(({ selectionSet }) => selectionSet.selections);
      return made;
    },
  });

const fragmentsOf = (text: string) =>
  parse(text).definitions.filter((definition) => definition.kind === Kind.FRAGMENT_DEFINITION);

/** The names that a text uses, such as those of the variables or fragments in it. */
const namesIn = (text: string, pattern: RegExp) =>
  new Set([...text.matchAll(pattern)].map(([, name = '']) => name));

function makeDocuments(fragments: readonly FragmentDefinitionNode[]) {
  const texts = new Map(fragments.map((one) => [one.name.value, stripIgnoredCharacters(print(one))]));
  /** The fragments that a text needs, by itself or through others. */
  const reachedFrom = (text: string, known = new Set<string>()): Set<string> => {
    for (const name of namesIn(text, /\.\.\.(?!on\b)(\w+)/g)) {
      if (!known.has(name)) reachedFrom(texts.get(name) ?? '', known.add(name));
    }
    return known;
  };
  const operations = Object.entries({ mutation: mutations, query: queries }).flatMap(([kind, table]) =>
    Object.entries(table).map(([name, [variables, field, selection]]) => {
      const own = [...namesIn(variables, /(\w+):/g)];
      const root =
        own.length && !field.includes('(') ? `${field}(${own.map((one) => `${one}: $${one}`)})` : field;
      const reached = [...reachedFrom(selection)];
      const used = namesIn(reached.map((one) => texts.get(one)).join(''), /\$(\w+)/g);
      const declared = [
        ...(variables ? variables.split(', ') : []),
        ...Object.entries(fragmentVariables).flatMap(([one, type]) =>
          used.has(one) ? `${one}: ${type}` : [],
        ),
      ].map((one) => `$${one}`);
      const head = `${kind} ${name}${declared.length ? `(${declared.join(', ')})` : ''}`;
      return { name, text: stripIgnoredCharacters(`${head} { ${root} { ${selection} } }`), reached };
    }),
  );
  return { texts, reachedFrom, operations };
}

type Documents = ReturnType<typeof makeDocuments>;

const wholeDocument = ({ texts, operations }: Documents): DocumentNode =>
  parse([...texts.values(), ...operations.map(({ text }) => text)].join('\n'));

function check(schema: GraphQLSchema, documents: Documents, version: string) {
  const errors = validate(schema, wholeDocument(documents));
  if (errors.length)
    throw new Error([`Shopify ${version} refuses what the adapter asks:`, ...errors].join('\n'));
}

const capitalized = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** `BEST_SELLING` is `BestSelling`. A word that begins with a digit stays as it is. */
const memberName = (value: string) =>
  value
    .split('_')
    .map((word, index) => (index > 0 && /^\d/.test(word) ? `_${word}` : capitalized(word.toLowerCase())))
    .join('');

const header = '// Made by scripts/storefront.ts.\n';

const printEnumeration = (type: GraphQLEnumType) => [
  `export const ${type.name} = {`,
  ...type.getValues().map(({ name }) => `  ${memberName(name)}: '${name}',`),
  '} as const;',
];

/** Both versions sort by these. They stand by themselves, for the rest comes with the first request. */
const sortKeys = ['ProductCollectionSortKeys', 'ProductSortKeys'];

function printModule(schema: GraphQLSchema, { texts, reachedFrom, operations }: Documents): string {
  // Texts that are added up would be repeated for each operation when the app is built.
  const withFragments = (text: string, reached: Iterable<string>) =>
    `join(${[text, ...[...reached].map((one) => `${one}Text`)].join(', ')})`;
  const enumerations = Object.values(schema.getTypeMap())
    .filter(isEnumType)
    .filter(({ name }) => !name.startsWith('__') && !sortKeys.includes(name));
  return [
    header,
    "import { join, sdkOf } from '../sdk';",
    '',
    ...[...texts].map(([name, text]) => `const ${name}Text = ${JSON.stringify(text)};`),
    '',
    ...[...texts].map(
      ([name, text]) =>
        `export const ${name}FragmentDoc = ${withFragments(`${name}Text`, reachedFrom(text))};`,
    ),
    '',
    ...operations.map(
      ({ name, text, reached }) =>
        `export const ${capitalized(name)}Document = ${withFragments(JSON.stringify(text), reached)};`,
    ),
    '',
    ...enumerations.flatMap(printEnumeration),
    `export { ${sortKeys.join(', ')} } from './sort-keys';`,
    '',
    'export const getSdk = sdkOf({',
    ...operations.map(({ name }) => `  ${name}: ${capitalized(name)}Document,`),
    '});',
    '',
  ].join('\n');
}

const printSortKeys = (schema: GraphQLSchema) =>
  [
    header,
    ...Object.values(schema.getTypeMap())
      .filter(isEnumType)
      .filter(({ name }) => sortKeys.includes(name))
      .flatMap(printEnumeration),
    '',
  ].join('\n');

/** They are known before the documents are there. */
const printNames = ({ operations }: Documents) =>
  [
    header,
    "import type { Operations } from './types';",
    '',
    'export const operationNames: ReadonlyArray<keyof Operations> = [',
    ...operations.map(({ name }) => `  '${name}',`),
    '];',
    '',
  ].join('\n');

/** The types are those of the version that the records are made of. */
async function printTypes(schema: GraphQLSchema, documents: Documents): Promise<string> {
  const types = await codegen({
    schema: parse(printSchema(schema)),
    schemaAst: schema,
    documents: [{ location: 'storefront', document: wholeDocument(documents) }],
    filename: 'types.ts',
    config: {
      inlineFragmentTypes: 'combine',
      enumsAsTypes: true,
      skipTypename: true,
      scalars: {
        ID: 'string',
        DateTime: 'string',
        Decimal: 'string',
        HTML: 'string',
        Money: 'string',
        URL: 'string',
      },
    },
    plugins: [{ operationTypes: {} }],
    pluginMap: { operationTypes },
  });
  const typeOf = (name: string) => `${capitalized(name)}${name in mutations ? 'Mutation' : 'Query'}`;
  const lines = documents.operations.map(
    ({ name }) => `  ${name}: { variables: ${typeOf(name)}Variables; data: ${typeOf(name)} };`,
  );
  return [header, types, '', 'export interface Operations {', ...lines, '}', ''].join('\n');
}

const readSchema = async (version: string) =>
  lexicographicSortSchema(buildSchema(await readFile(new URL(`${version}.graphql`, schemas), 'utf8')));

const fragments = fragmentsOf(await readFile(new URL('fragments.graphql', folder), 'utf8'));
const files: Record<string, string> = {};
for (const [version, ownFragments] of [
  ['2021-10', fragments],
  ['2023-07', fragments.map(toLater)],
] as const) {
  const schema = await readSchema(version);
  const documents = makeDocuments(ownFragments);
  check(schema, documents, version);
  files[`${version}.ts`] = printModule(schema, documents);
  files['types.ts'] ??= await printTypes(schema, documents);
  files['sort-keys.ts'] ??= printSortKeys(schema);
  files['operation-names.ts'] ??= printNames(documents);
}

for (const [name, text] of Object.entries(files)) {
  const file = new URL(`generated/${name}`, folder);
  if (!process.argv.includes('--check')) await writeFile(file, text);
  else if ((await readFile(file, 'utf8')) !== text) {
    throw new Error(`${file.pathname} is old. Run: npx node scripts/storefront.ts`);
  }
}

/*
 * Hands the GraphQL client to the components through Apollo's provider.
 */
import { ApolloProvider } from '@apollo/client/react';

export const GraphQLProvider = ApolloProvider;

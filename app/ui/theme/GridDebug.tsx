/*
 * A flag in the provider decides whether a see-through modal draws the grid's columns over the
 * screen. The provider puts two entries into the developer menu that set the flag and shares it
 * through a context; the overlay reads it there and closes itself through the same context. So the
 * overlay has to stand below the provider to react to the menu.
 */
import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { Button, Modal, StyleSheet, View } from 'react-native';
import { developerMenu } from '#/platform/developerMenu';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/**
 * Without a provider above, the flag stays false and both functions do nothing, so the overlay is
 * merely never visible.
 */
const GridDebugContext = createContext({ gridDebug: false, openGridDebug() {}, closeGridDebug() {} });

/** Offers the overlay in the developer menu. */
function GridDebugContextProvider({ children }: PropsWithChildren) {
  const [gridDebug, setGridDebug] = useState(false);
  const value = useMemo(
    () => ({
      gridDebug,
      openGridDebug: () => setGridDebug(true),
      closeGridDebug: () => setGridDebug(false),
    }),
    [gridDebug],
  );
  // The state setter keeps its identity between renders, so the entries added once on mounting go
  // on working.
  useEffect(() => {
    developerMenu.add('Open Grid Debug', () => setGridDebug(true));
    developerMenu.add('Close Grid Debug', () => setGridDebug(false));
  }, []);
  return <GridDebugContext.Provider value={value}>{children}</GridDebugContext.Provider>;
}

const styles = StyleSheet.create({ column: { flex: 1, backgroundColor: 'pink', opacity: 0.5 } });

/**
 * Built once on loading, since the number of columns is fixed by then. Both rows of the overlay
 * show these same elements.
 */
const columns = Array.from({ length: GridMetrics.numberOfCols }, (_, index) => (
  // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
  <GridLayout.Col key={index}>
    <View style={styles.column} />
  </GridLayout.Col>
));

/** The grid's columns over the screen, for checking a layout. Mounted only while one is being checked. */
function Overlay() {
  const { gridDebug, closeGridDebug } = useContext(GridDebugContext);
  return (
    <Modal visible={gridDebug} animationType="slide" transparent onRequestClose={closeGridDebug}>
      <GridLayout.Grid>
        <GridLayout.Row height={12 * GridMetrics.columnSize}>{columns}</GridLayout.Row>
        <GridLayout.Row fluid>
          <Button title="close" onPress={closeGridDebug} />
        </GridLayout.Row>
        <GridLayout.Row height={7 * GridMetrics.columnSize}>{columns}</GridLayout.Row>
      </GridLayout.Grid>
    </Modal>
  );
}

export const GridDebug = Object.assign(Overlay, { GridDebugContext, GridDebugContextProvider });

/*
 * Builds examples of the grid, the cards and the shadow, filled with the same few pieces of
 * content. Coloured blocks stand in the grid to make its widths and gaps visible, and a title and
 * body text fill the cards.
 */
import { View } from "react-native";
import { Card } from "@/vimo-mobile-stylesheet/Card";
import { Col } from "@/vimo-mobile-stylesheet/Col";
import { Container } from "@/vimo-mobile-stylesheet/Container";
import { Row } from "@/vimo-mobile-stylesheet/Row";
import { VimoCard } from "@/vimo-mobile-stylesheet/VimoCard";
import { VimoShadow } from "@/vimo-mobile-stylesheet/VimoShadow";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { FullWidth, type Samples, text } from "../sample";

/**
 * The name must be one that VimoText knows, as it carries the whole text style in a single string.
 */
const Title = () => (
  <VimoText name="Title_L/LooseContent/Left/MineShaft">{text("Hospital cover", "住院保障")}</VimoText>
);
const Body = () => (
  <VimoText name="BodyTextS/short-paragraph-15em/Left/MineShaft">
    {text(
      "Room and board, surgery and specialist fees in Hong Kong and Macau.",
      "涵蓋香港及澳門的病房、手術及專科醫生費用。",
    )}
  </VimoText>
);
/**
 * Has a height but no width, so it stretches across its parent and shows how wide that column or
 * container is.
 */
const Block = () => <View style={{ height: 24, backgroundColor: "#a5d8bf" }} />;

/**
 * In the Col example the first two take 2, then 1 of offset and 2 more, 5 in all; a further 4
 * would make 9, so the last one wraps, and its top padding parts it from the line above. The
 * shadow example gives radius 20 to both the shadow and the view inside; change them together, or
 * the corners no longer match.
 */
export const samples: Samples = {
  Container: {
    "16 from the sides": () => (
      <FullWidth>
        <Container noPaddingTop>
          <Block />
        </Container>
      </FullWidth>
    ),
  },
  Row: {
    "inside a container, and from edge to edge": () => (
      <FullWidth>
        <Container>
          <Row>
            <Col sm={3}>
              <Block />
            </Col>
            <Col sm={3}>
              <Block />
            </Col>
          </Row>
          <Row sm={{ clearGutters: true }} style={{ marginTop: 8 }}>
            <Col style={{ marginTop: 8 }}>
              <Block />
            </Col>
          </Row>
        </Container>
      </FullWidth>
    ),
  },
  Col: {
    "two columns, two after a gap, four that don't fit beside them": () => (
      <Row>
        <Col sm={2}>
          <Block />
        </Col>
        <Col sm={{ span: 2, offset: 1 }}>
          <Block />
        </Col>
        <Col sm={4} style={{ paddingTop: 8 }}>
          <Block />
        </Col>
      </Row>
    ),
  },
  VimoCard: {
    "with a text": () => (
      <VimoCard>
        <Title />
        <Body />
      </VimoCard>
    ),
  },
  VimoShadow: {
    "around a card with rounder corners": () => (
      <VimoShadow style={{ borderRadius: 20 }}>
        <View style={{ padding: 16, borderRadius: 20, backgroundColor: "#ffffff" }}>
          <Title />
        </View>
      </VimoShadow>
    ),
  },
  Card: {
    "with a text": () => (
      <Card>
        <Title />
        <Body />
      </Card>
    ),
  },
};
